/*
 * Turns unspent energy into gems when the level is cleared. PostUpdate keeps the payout in the
 * artifact's number until the last wave is reached and then leaves it alone; the clear callback
 * pays that number out. Endless levels hold -1 and so pay nothing.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter3;

/// <summary>Sells the energy that is left when the last wave comes.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.smartPhone)]
public class SmartPhone : ArtifactDefinition
{
    /// <summary>
    /// GetMoney rounds down to this step by integer division: 57 energy gives 5 * 10 = 50, and 9
    /// gives 0.
    /// </summary>
    private const int MONEY_STEP = 10;
    private const int GEM_TIME = 20;

    public SmartPhone(string nsp, string name) : base(nsp, name) => AddTrigger(LevelCallbacks.POST_LEVEL_CLEAR, PostLevelClearCallback);

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        var level = artifact.Level;
        artifact.SetInactive(level.IsEndless());
        if (level.IsEndless())
        {
            artifact.SetNumber(-1);
            return;
        }

        // From the last wave on the number is no longer refreshed, so energy gained or spent later
        // does not change the payout.
        var isSettled = level.CurrentWave >= level.GetTotalWaveCount();
        artifact.SetGlowing(isSettled);
        if (!isSettled)
            artifact.SetNumber(GetMoney(level.Energy));
    }

    /// <summary>Only whole gems are paid, and nothing for what has no end.</summary>
    public static int GetMoney(float energy) => energy >= 1 && float.IsFinite(energy) ? (int)energy / MONEY_STEP * MONEY_STEP : 0;

    private void PostLevelClearCallback(LevelCallbackParams param, CallbackResult result)
    {
        foreach (var artifact in param.level.GetCopies(this))
        {
            if (artifact.GetNumber() <= 0)
                continue;
            var position = param.level.GetEnergySlotEntityPosition();
            GemEffect.SpawnGemEffects(param.level, artifact.GetNumber(), new Vector3(position.X, position.Y, 0), null, false, GEM_TIME);
            artifact.Highlight();
            // Without this a second run of the callback would pay the same amount again.
            artifact.SetNumber(0);
        }
    }
}
