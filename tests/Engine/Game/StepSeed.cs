/*
 * Hands each update of a seed pack to UpdateAction, if one is set.
 */
namespace Lumo.Engine.Tests.Game;

public class StepSeed(string name) : SeedDefinition("test", name)
{
    public Action<SeedPack, float>? UpdateAction { get; set; }

    public override void Update(SeedPack seedPack, float rechargeSpeed) => UpdateAction?.Invoke(seedPack, rechargeSpeed);
}
