namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The end of a chapter: a boss, and blueprints from a belt.</summary>
public abstract class ChapterFinale : BossStage
{
    protected ChapterFinale(string nsp, string name, Func<StageDefinition, BossStageBehaviour> createBoss) : base(nsp, name, createBoss) =>
        AddBehaviour(new ConveyorStageBehaviour(this));
}

[AutoStageDefinition(VanillaStageNames.halloween11)]
public class Halloween11 : ChapterFinale
{
    public Halloween11(string nsp, string name) : base(nsp, name, static stage => new FrankensteinStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}

[AutoStageDefinition(VanillaStageNames.dream11)]
public class Dream11 : ChapterFinale
{
    public Dream11(string nsp, string name) : base(nsp, name, static stage => new NightmareStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}

[AutoStageDefinition(VanillaStageNames.castle11)]
public class Castle11 : ChapterFinale
{
    public Castle11(string nsp, string name) : base(nsp, name, static stage => new WitherStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}

[AutoStageDefinition(VanillaStageNames.mausoleum11)]
public class Mausoleum11Stage : ChapterFinale
{
    public Mausoleum11Stage(string nsp, string name) : base(nsp, name, static stage => new GiantStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}

[AutoStageDefinition(VanillaStageNames.ship11)]
public class Ship11Stage(string nsp, string name) : ChapterFinale(nsp, name, static stage => new RedDragonStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.palace11)]
public class Palace11Stage(string nsp, string name) : ChapterFinale(nsp, name, static stage => new LockedChestStageBehaviour(stage));
