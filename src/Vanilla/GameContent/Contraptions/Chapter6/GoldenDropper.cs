namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

[AutoEntityBehaviourDefinition(VanillaContraptionNames.goldenDropper)]
public class GoldenDropper(string nsp, string name) : DropperFamily(nsp, name);
