namespace Lumo.Bench.Battle;

/// <summary>Raises the maximum health.</summary>
internal sealed class Cheered : BuffDefinition
{
    public static readonly NamespaceID ID = new(BattleScene.NAMESPACE, "cheered");

    public Cheered() : base(ID.SpaceName, ID.Path) => AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 1.5f, 0));
}
