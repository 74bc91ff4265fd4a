namespace Lumo.Host.SmallGame;

public class Grass() : GridDefinition(GameSetup.NAMESPACE, NAME)
{
    public const string NAME = "grass";
}
