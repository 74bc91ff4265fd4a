namespace Lumo.Engine.Buffs;

public partial class BuffList
{
    public SerializableBuffList ToSerializable() => new()
    {
        buffs = [.. buffs.Select(buff => buff.ToSerializable())],
        currentBuffID = currentBuffID,
    };

    /// <summary>The first pass: the buffs come back as they were, and their modifiers are in force again. No hooks run.</summary>
    public void InitFromSerializable(SerializableBuffList? seri, LevelEngine level, IBuffTarget target) =>
        throw new NotImplementedException("restoring buffs");

    /// <summary>The second pass, when all targets and buffs of the level are there.</summary>
    public void LoadFromSerializable(SerializableBuffList? seri) => throw new NotImplementedException("restoring buffs");
}
