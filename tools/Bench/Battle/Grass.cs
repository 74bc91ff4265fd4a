namespace Lumo.Bench.Battle;

internal sealed class Grass() : GridDefinition(BattleScene.NAMESPACE, "grass");
