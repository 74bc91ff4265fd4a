/*
 * Wraps an ArtifactList for the rules and mirrors it on the level's UI preset. Calls that read or
 * change artifacts go straight to the list; icons, numbers, grey and glow are redrawn from it on
 * start, after a restore and in each frame, so a change needs no redraw of its own.
 * InitFromSerializable replaces the list, and LoadFromSerializable loads saved data into whichever
 * list is held, so it belongs after that.
 */
namespace Lumo.Levels.Components;

/// <summary>The artifacts that are at work in the level, and how they look on its screen.</summary>
public sealed class ArtifactComponent : LumoComponent, IArtifactComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "artifact");

    /// <summary>
    /// Slots that a new list begins with, also when a save holds no list.
    /// </summary>
    private const int ARTIFACT_COUNT = 3;

    /// <summary>
    /// Whoever replaces this list must move the highlight handler over to the new one, or
    /// highlights no longer reach the screen.
    /// </summary>
    private ArtifactList artifacts;

    public ArtifactComponent(LevelEngine level, LevelController controller) : base(level, componentID, controller)
    {
        artifacts = new ArtifactList(level, ARTIFACT_COUNT);
        artifacts.OnArtifactHighlighted += HighlightArtifact;
    }

    public override void OnStart() => UpdateUIArtifacts();
    public override void Update() => artifacts.Update();
    public override void UpdateFrame(float deltaTime, float simulationSpeed) => UpdateUIArtifacts();

    public void SetSlotCount(int count)
    {
        artifacts.SetSlotCount(count);
        // The preset is told the count here because the redraw in each frame fills the slots but
        // does not change their number.
        Controller.GetUIPreset().SetArtifactCount(count);
    }

    public int GetSlotCount() => artifacts.GetSlotCount();
    public void ReplaceArtifacts(ArtifactDefinition?[]? definitions) => artifacts.ReplaceArtifacts(definitions);
    public void ReplaceArtifact(int slot, ArtifactDefinition? definition) => artifacts.ReplaceArtifact(slot, definition);
    public void SetArtifact(int slot, Artifact? artifact) => artifacts.SetArtifact(slot, artifact);
    public Artifact?[] GetArtifacts() => artifacts.GetAllArtifacts();
    public bool HasArtifact(NamespaceID artifactID) => artifacts.HasArtifact(artifactID);
    public bool HasArtifact(ArtifactDefinition definition) => artifacts.HasArtifact(definition);
    public int GetArtifactIndex(NamespaceID artifactID) => artifacts.GetArtifactIndex(artifactID);
    public int GetArtifactIndex(ArtifactDefinition definition) => artifacts.GetArtifactIndex(definition);
    public int GetArtifactIndex(Artifact artifact) => artifacts.GetArtifactIndex(artifact);
    public Artifact? GetArtifactAt(int index) => artifacts.GetArtifactAt(index);

    public override ISerializableLevelComponent ToSerializable() => new SerializableArtifactComponent { artifacts = artifacts.ToSerializable() };

    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is not SerializableArtifactComponent saved)
            return;
        // The old list is let go first, so that a highlight from it no longer reaches the screen.
        artifacts.OnArtifactHighlighted -= HighlightArtifact;
        artifacts = saved.artifacts is { } list ? ArtifactList.CreateFromSerializable(list, Level) : new ArtifactList(Level, ARTIFACT_COUNT);
        artifacts.OnArtifactHighlighted += HighlightArtifact;
        // The count comes before the redraw, which writes to each slot index below it.
        Controller.GetUIPreset().SetArtifactCount(artifacts.GetSlotCount());
        UpdateUIArtifacts();
    }

    public override void LoadFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is SerializableArtifactComponent { artifacts: { } saved })
            artifacts.LoadFromSerializable(saved);
    }

    private void HighlightArtifact(int index) => Controller.GetUIPreset().HighlightArtifact(index);

    private void UpdateUIArtifacts()
    {
        var ui = Controller.GetUIPreset();
        for (var i = 0; i < artifacts.GetSlotCount(); i++)
        {
            // An empty slot is written too: null gives an empty number, no grey and no glow, which
            // clears what an earlier artifact left there.
            var artifact = artifacts.GetArtifactAt(i);
            ui.SetArtifactIcon(i, Main.GetFinalSprite(artifact?.Definition.GetSpriteReference()));
            ui.SetArtifactNumber(i, artifact is null ? string.Empty : GetNumberText(artifact));
            ui.SetArtifactGrayscale(i, artifact?.IsInactive() ?? false);
            ui.SetArtifactGlowing(i, artifact?.GetGlowing() ?? false);
        }
    }

    /// <summary>
    /// The artifact's own text wins over its number, and a null or empty text falls through. The
    /// number 0 is shown as 0, while -1 shows nothing.
    /// </summary>
    private static string GetNumberText(Artifact artifact) =>
        artifact.GetDisplayText() is { Length: > 0 } text ? text
        : artifact.GetNumber() is >= 0 and var number ? number.ToString(System.Globalization.CultureInfo.InvariantCulture)
        : string.Empty;
}
