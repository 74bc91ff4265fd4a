/*
 * Refreshes the level's carts each time the 180-second countdown in CountdownArtifact runs out.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter6;

/// <summary>Carts that left come back.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.ghostlyCart)]
public class GhostlyCart(string nsp, string name) : CountdownArtifact(nsp, name, PERIOD)
{
    private const int PERIOD = 180;

    protected override void Act(LevelEngine level) => level.RefreshCarts();
}
