namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.castle11)]
public class Castle11 : ChapterFinale
{
    public Castle11(string nsp, string name) : base(nsp, name, static stage => new WitherStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}
