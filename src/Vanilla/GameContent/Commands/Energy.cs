namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Gives energy, or takes it.</summary>
[AutoCommandDefinition(VanillaCommandNames.energy)]
public class Energy(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        var amount = ParseHelper.ParseFloat(parameters[1]);
        if (parameters[0] == "set")
            level.SetEnergy(amount);
        else if (parameters[0] == "add")
            level.AddEnergy(amount);
    }
}
