namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.halloween11)]
public class Halloween11 : ChapterFinale
{
    public Halloween11(string nsp, string name) : base(nsp, name, static stage => new FrankensteinStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}
