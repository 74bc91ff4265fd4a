/*
 * Keeps a buff on the level itself through its aura, which takes its target and its refresh
 * interval of 1 from WholeLevelAura.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter5;

/// <summary>Teaches another use of starshards.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.sorcerersScroll)]
public class SorcerersScroll : ArtifactDefinition
{
    public SorcerersScroll(string nsp, string name) : base(nsp, name) => AddAura(new StarshardAura());

    public class StarshardAura() : WholeLevelAura(VanillaBuffID.Level.sorcerersScrollStarshard);
}
