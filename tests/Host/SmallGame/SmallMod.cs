namespace Lumo.Host.SmallGame;

/// <summary>Just enough of a game for tests of the framework: a lawn, a quiet stage, blueprints, a block to plant and a walking enemy.</summary>
public class SmallMod : Mod
{
    public static readonly NamespaceID LAWN = Get("lawn");
    public static readonly NamespaceID PEACE = Get("peace");
    public static readonly NamespaceID NORMAL = Get("normal");
    /// <summary>A contraption that just stands there. Its blueprint has the same name.</summary>
    public static readonly NamespaceID BLOCK = Get("block");
    /// <summary>An enemy that walks to the left.</summary>
    public static readonly NamespaceID WALKER = Get("walker");

    public SmallMod() : base(GameSetup.NAMESPACE)
    {
        this.AddClasses(typeof(Mod).Assembly);

        AddDefinition(new Lawn(LAWN.Path));
        AddDefinition(new Grass());
        AddDefinition(new SmallStage(PEACE.Path));
        AddDefinition(new DifficultyDefinition(Namespace, NORMAL.Path));

        AddDefinition(new SmallEntity(EntityTypes.PLANT, BLOCK.Path, new TakeCellBehaviour()));
        AddDefinition(new SmallBlueprint(BLOCK.Path, cost: 50));
        AddDefinition(new TakeCellBehaviour());
        AddDefinition(new FreeCellPlacement());
        AddDefinition(new ErrorMessageDefinition(Namespace, FreeCellPlacement.TAKEN.Path, LogicDefinitionTypes.GRID_ERROR, "Something stands there."));

        AddDefinition(new SmallEntity(EntityTypes.ENEMY, WALKER.Path, new WalkBehaviour()));
        AddDefinition(new WalkBehaviour());

        AddDefinition(new HeldItemDefinition(Namespace, LogicHeldItemNames.none));
    }

    public static NamespaceID Get(string name) => new(GameSetup.NAMESPACE, name);

    public override ModSaveData CreateSaveData() => new LogicSaveData(Namespace);
    public override ModSaveData LoadSaveData(string json) => LogicSaveData.DeserializeFrom(Deserialize<SerializableLogicSaveData>(json));

    public override void Init(IGlobalGame game) => RegisterSerializableType<SerializableLogicSaveData>();
}
