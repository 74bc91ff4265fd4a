namespace Lumo.Engine.Buffs;

/// <summary>The saved buffs of a target, and the identifier that its next buff gets.</summary>
public class SerializableBuffList
{
    public List<SerializableBuff>? buffs;
    public long currentBuffID;
}
