namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Charges all cards.</summary>
[AutoCommandDefinition(VanillaCommandNames.recharge)]
public class Recharge(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters) => level.FullRechargeAll();
}
