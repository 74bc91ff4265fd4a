namespace Lumo.Host.SmallGame;

/// <summary>A stage where nothing happens by itself. The player begins with 100 energy.</summary>
public class SmallStage : StageDefinition
{
    public SmallStage(string name, params Func<StageDefinition, StageBehaviour>[] behaviours) : base(GameSetup.NAMESPACE, name)
    {
        this.SetStartEnergy(100);
        foreach (var behaviour in behaviours)
            AddBehaviour(behaviour(this));
    }
}
