/*
 * Passes the hooks of a buff definition on to delegates, read at each call, so a test can set them
 * after the buff was added; null means nothing happens.
 */
namespace Lumo.Engine.Tests.Buffs;

/// <summary>A buff whose hooks and contents the test fills in.</summary>
public class ScriptedBuff(string name) : BuffDefinition("test", name)
{
    /// <summary>
    /// The hooks belong to the definition and are shared by its buffs; the argument tells which one
    /// is meant.
    /// </summary>
    public Action<Buff>? Created { get; set; }
    public Action<Buff>? Added { get; set; }
    public Action<Buff>? Removed { get; set; }
    public Action<Buff>? Updated { get; set; }

    public override void OnCreate(Buff buff) => Created?.Invoke(buff);
    public override void PostAdd(Buff buff) => Added?.Invoke(buff);
    public override void PostRemove(Buff buff) => Removed?.Invoke(buff);
    public override void PostUpdate(Buff buff) => Updated?.Invoke(buff);
}
