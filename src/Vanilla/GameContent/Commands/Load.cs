namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Goes back to where the level was saved.</summary>
[AutoCommandDefinition(VanillaCommandNames.load)]
public class Load(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters) => _ = Reload(level);

    private static async Task Reload(LevelEngine level)
    {
        try
        {
            await level.ReloadLevel();
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
        }
    }
}
