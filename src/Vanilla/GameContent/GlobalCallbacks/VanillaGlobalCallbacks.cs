namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Rules that belong to no single thing.</summary>
public abstract class VanillaGlobalCallbacks : IGlobalCallbacks
{
    public abstract void Apply(Mod mod);
}
