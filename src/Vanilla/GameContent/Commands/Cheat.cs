namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Switches a help on and off.</summary>
[AutoCommandDefinition(VanillaCommandNames.cheat)]
public class Cheat(string nsp, string name) : LevelCommand(nsp, name)
{
    private const string ENABLED = "已启用{0}";
    private const string DISABLED = "已禁用{0}";
    private const string NOT_FOUND = "未找到作弊命令{0}";
    private const string GODMODE = "上帝模式";
    private const string ENERGY = "无限能量";
    private const string RECHARGE = "立即充能";
    private const string STARSHARD = "无限星之碎片";
    private const string CONTEXT_NAME = "command.cheat_name";

    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        switch (parameters[0])
        {
            case "godmode":
                Switch<DebugGodmodeBuff>(level, GODMODE);
                break;
            case "energy":
                Switch<DebugEnergyBuff>(level, ENERGY);
                break;
            case "recharge":
                Switch<DebugNoRechargeBuff>(level, RECHARGE);
                break;
            case "starshard":
                Switch<DebugStarshardBuff>(level, STARSHARD);
                break;
            default:
                throw Refuse(NOT_FOUND, parameters[0]);
        }
    }

    private void Switch<T>(LevelEngine level, string text) where T : BuffDefinition
    {
        var isOn = level.HasBuff<T>();
        if (isOn)
            level.RemoveBuffs<T>();
        else
            level.AddBuff<T>();
        var name = Global.Localization.GetTextParticular(text, CONTEXT_NAME);
        PrintLine(Global.Localization.GetTextParticular(isOn ? DISABLED : ENABLED, LogicStrings.CONTEXT_COMMAND_OUTPUT, name));
    }
}
