namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The end of a chapter: a boss, and blueprints from a belt.</summary>
public abstract class ChapterFinale : BossStage
{
    protected ChapterFinale(string nsp, string name, Func<StageDefinition, BossStageBehaviour> createBoss) : base(nsp, name, createBoss) =>
        AddBehaviour(new ConveyorStageBehaviour(this));
}
