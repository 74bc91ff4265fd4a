namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>The tomb, cleared for a game.</summary>
[AutoAreaDefinition(VanillaAreaNames.mausoleumMinigame)]
public class MausoleumMinigame(string nsp, string name) : AreaDefinition(nsp, name);
