/*
 * Keeps the meta lists of one mod, each in a slot of its own that starts as null. Assigning a slot
 * replaces the whole list and merges nothing, and a reader has to tell null, where no list was
 * assigned, from a list that is empty.
 */
namespace Lumo.Modding;

public sealed partial class ModResource
{
    public AchievementMetaList? AchievementMetaList { get; set; }
    public AlmanacMetaList? AlmanacMetaList { get; set; }
    public ArcadeMetaList? ArcadeMetaList { get; set; }
    public ArchiveMetaList? ArchiveMetaList { get; set; }
    public AreaMetaList? AreaMetaList { get; set; }
    public ArmorMetaList? ArmorMetaList { get; set; }
    public ArtifactMetaList? ArtifactMetaList { get; set; }
    public BlueprintMetaList? BlueprintMetaList { get; set; }
    public BuffMetaList? BuffMetaList { get; set; }
    public ChapterTransitionMetaList? ChapterTransitionMetaList { get; set; }
    public CommandMetaList? CommandMetaList { get; set; }
    public CreditMetaList? CreditsMetaList { get; set; }
    public DifficultyMetaList? DifficultyMetaList { get; set; }
    public EntityMetaList? EntityMetaList { get; set; }
    public FragmentMetaList? FragmentMetaList { get; set; }
    public GridMetaList? GridMetaList { get; set; }
    public MainmenuViewMetaList? MainmenuViewMetaList { get; set; }
    public MapMetaList? MapMetaList { get; set; }
    public ModelMetaList? ModelMetaList { get; set; }
    /// <summary>
    /// Describes music only; the tracks themselves are kept in Musics, by path.
    /// </summary>
    public MusicMetaList? MusicMetaList { get; set; }
    public NoteMetaList? NoteMetaList { get; set; }
    public OptionMetaList? OptionMetaList { get; set; }
    public ProgressBarMetaList? ProgressBarMetaList { get; set; }
    public ShapeMetaList? ShapeMetaList { get; set; }
    /// <summary>
    /// Holds the metas of sounds, while the clips are kept in Sounds.
    /// </summary>
    public SoundMetaList? SoundMetaList { get; set; }
    public SpawnMetaList? SpawnMetaList { get; set; }
    public StageMetaList? StageMetaList { get; set; }
    public StatMetaList? StatMetaList { get; set; }
    public StoreMetaList? StoreMetaList { get; set; }
    /// <summary>
    /// Covers the characters of talks. The talks themselves are not in one list but in TalkMetas,
    /// one entry for each path.
    /// </summary>
    public TalkCharacterMetaList? TalkCharacterMetaList { get; set; }
    public UnlockMetaList? UnlockMetaList { get; set; }
}
