namespace Lumo.Engine.Buffs;

/// <summary>A saved aura of one source.</summary>
public class SerializableAuraEffect
{
    public int id;
    public FrameTimer? updateTimer;
    public BuffReference[]? buffs;
}
