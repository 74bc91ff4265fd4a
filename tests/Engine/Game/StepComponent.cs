/*
 * Runs a test's action on update and carries Text through saving and loading.
 */
namespace Lumo.Engine.Tests.Game;

/// <summary>A component that saves a text.</summary>
public class StepComponent(LevelEngine level, string name) : LevelComponent(level, new NamespaceID("test", name))
{
    public Action? UpdateAction { get; set; }
    public string Text { get; set; } = "";

    public override void Update() => UpdateAction?.Invoke();
    public override ISerializableLevelComponent ToSerializable() => new Saved { text = Text };
    public override void InitFromSerializable(ISerializableLevelComponent seri) => Text = "";
    /// <summary>
    /// Appends to the text that InitFromSerializable has emptied, so a second load without it would
    /// double the text.
    /// </summary>
    public override void LoadFromSerializable(ISerializableLevelComponent seri) => Text += ((Saved)seri).text;

    public class Saved : ISerializableLevelComponent
    {
        public string text = "";
    }
}
