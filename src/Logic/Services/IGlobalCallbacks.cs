namespace Lumo.Logic.Services;

/// <summary>A set of global rules, which registers its triggers into a mod.</summary>
public interface IGlobalCallbacks
{
    void Apply(Mod mod);
}
