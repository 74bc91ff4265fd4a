using static Lumo.Vanilla.Identifiers.VanillaIZombieLayoutID;

namespace Lumo.Vanilla.GameContent.Stages;

public class IZombieEndlessBehaviour(StageDefinition stageDef) : IZombieEndlessBaseBehaviour(stageDef)
{
    private static readonly NamespaceID[] blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ghost, VanillaEnemyID.skeletonHorse,
        VanillaEnemyID.reflectiveBarrierZombie, VanillaEnemyID.gargoyle, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.wickedHermitZombie,
        VanillaEnemyID.skeletonWarrior, VanillaEnemyID.dullahan,
    ];

    protected override NamespaceID GetFirstLayoutID() => izeComposite;

    protected override IEnumerable<IZELayoutItem> GetNormalLayouts() =>
    [
        new(izeComposite, 1.5f), new(izeControl, 1.5f), new(izeInstakill, 1), new(izeSpikes, 0.2f),
        new(izeDispensers, 0.2f), new(izeExplosives, 0.2f), new(izeFire, 0.2f), new(izeAwards, 0.2f),
    ];

    protected override IEnumerable<IZELayoutItem> GetAwardLayouts() => [new(izeAwards, 1), new(izeError, 0.2f)];
    protected override IEnumerable<NamespaceID> GetBlueprints() => blueprints;
}
