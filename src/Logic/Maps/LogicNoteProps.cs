namespace Lumo.Logic.Maps;

/// <summary>What a note shows.</summary>
[PropertyRegistryRegion("note")]
public static class LogicNoteProps
{
    /// <summary>The note's picture.</summary>
    public static readonly PropertyMeta<SpriteReference> NOTE_SPRITE = new("note_sprite");
    /// <summary>The page background.</summary>
    public static readonly PropertyMeta<SpriteReference> NOTE_BACKGROUND = new("note_background");
    /// <summary>The picture of the note's other side.</summary>
    public static readonly PropertyMeta<SpriteReference> FLIP_NOTE_SPRITE = new("flip_note_sprite");
    /// <summary>The note has another side.</summary>
    public static readonly PropertyMeta<bool> CAN_FLIP = new("can_flip");
    /// <summary>The talk group started when the note is shown.</summary>
    public static readonly PropertyMeta<NamespaceID> START_TALK = new("start_talk");

    public static SpriteReference? GetNoteSprite(this NoteDefinition definition) => definition.GetProperty(NOTE_SPRITE);

    public static SpriteReference? GetNoteBackground(this NoteDefinition definition) => definition.GetProperty(NOTE_BACKGROUND);

    public static SpriteReference? GetFlipNoteSprite(this NoteDefinition definition) => definition.GetProperty(FLIP_NOTE_SPRITE);

    public static bool CanFlip(this NoteDefinition definition) => definition.GetProperty(CAN_FLIP);

    public static NamespaceID? GetStartTalk(this NoteDefinition definition) => definition.GetProperty(START_TALK);
}
