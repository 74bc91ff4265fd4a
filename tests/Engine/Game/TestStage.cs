/*
 * Runs an optional action on each stage update and carries any behaviours given.
 */
namespace Lumo.Engine.Tests.Game;

public class TestStage : StageDefinition
{
    public TestStage(string name, Action<LevelEngine>? update = null, params Func<StageDefinition, StageBehaviour>[] behaviours)
        : base("test", name)
    {
        UpdateAction = update;
        // Behaviours come as factories because each needs this stage when it is constructed.
        foreach (var behaviour in behaviours)
            AddBehaviour(behaviour(this));
    }

    public Action<LevelEngine>? UpdateAction { get; set; }

    public override void OnUpdate(LevelEngine level) => UpdateAction?.Invoke(level);
}
