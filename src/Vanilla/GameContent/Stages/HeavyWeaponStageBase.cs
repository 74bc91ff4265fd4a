namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>One gun on rails instead of a garden, and blueprints that make it better.</summary>
public abstract class HeavyWeaponStageBase : StageDefinition
{
    protected HeavyWeaponStageBase(string nsp, string name) : base(nsp, name)
    {
        AddBehaviour(new WaveStageBehaviour(this));
        AddBehaviour(new FinalWaveClearBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new RedstoneDropStageBehaviour(this));
        AddBehaviour(new HeavyWeaponStageBehaviour(this));
        AddBehaviour(new SpeedUpStageBehaviour(this, 1.5f, 2));
    }

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        level.GiveBlueprints(GetBlueprintsID());
    }

    protected abstract NamespaceID[] GetBlueprintsID();
}
