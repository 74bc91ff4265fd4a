using static Lumo.Vanilla.Identifiers.VanillaIZombieLayoutID;

namespace Lumo.Vanilla.GameContent.Stages;

public class IZombieEndless2Behaviour(StageDefinition stageDef) : IZombieEndlessBaseBehaviour(stageDef)
{
    private static readonly NamespaceID[] blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.skeletonStatue, VanillaEnemyID.hacker,
        VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.cannoneerZombie, VanillaEnemyID.shadowCell, VanillaEnemyID.zombieCat,
        VanillaEnemyID.zombieCloud, VanillaEnemyID.popCaptain,
    ];

    protected override NamespaceID GetFirstLayoutID() => ize2Composite;

    protected override IEnumerable<IZELayoutItem> GetNormalLayouts() =>
    [
        new(ize2Composite, 1.2f), new(ize2Control, 1.2f), new(ize2Spectral, 1), new(ize2Spikes, 0.4f), new(ize2Dispensers, 0.4f),
        new(ize2Impale, 0.4f), new(ize2Fire, 0.4f), new(ize2Instakill, 0.2f), new(izeAwards, 0.2f),
    ];

    protected override IEnumerable<IZELayoutItem> GetAwardLayouts() => [new(izeAwards, 1), new(ize2Gunpowder, 0.2f)];
    protected override IEnumerable<NamespaceID> GetBlueprints() => blueprints;
}
