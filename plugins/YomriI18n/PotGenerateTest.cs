namespace YomriI18n;

/// <summary>Shows how a catalogue template is made.</summary>
public sealed class PotGenerateTest : Component
{
    private const string REFERENCE = "Start/Canvas/Menu";

    protected override void OnStart()
    {
        var generator = new YomriPotGenerator("TestProject", "TranslateTeam", false);
        foreach (var text in (string[])["新游戏", "载入游戏", "选项", "退出"])
            generator.AddString(text, REFERENCE);
        generator.WriteOut("test.pot");
    }
}
