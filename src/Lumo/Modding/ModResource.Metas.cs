namespace Lumo.Modding;

public sealed partial class ModResource
{
    public AchievementMetaList? AchievementMetaList { get; set; }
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
    public UnlockMetaList? UnlockMetaList { get; set; }
}
