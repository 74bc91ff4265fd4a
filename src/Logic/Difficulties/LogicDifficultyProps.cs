namespace Lumo.Logic.Difficulties;

/// <summary>What a difficulty is made of.</summary>
[PropertyRegistryRegion("difficulty")]
public static class LogicDifficultyProps
{
    /// <summary>The name for players, before its translation.</summary>
    public static readonly PropertyMeta<string> NAME = new("name");
    /// <summary>Higher is harder.</summary>
    public static readonly PropertyMeta<int> VALUE = new("value");
    /// <summary>Money for a level cleared for the first time.</summary>
    public static readonly PropertyMeta<int> CLEAR_MONEY = new("clear_money");
    /// <summary>Money that a lane cart left over turns into.</summary>
    public static readonly PropertyMeta<int> CART_CONVERT_MONEY = new("cart_convert_money");
    /// <summary>Money for a level cleared again.</summary>
    public static readonly PropertyMeta<int> RERUN_CLEAR_MONEY = new("rerun_clear_money");
    /// <summary>Money for a trophy and for each round of the puzzle mode.</summary>
    public static readonly PropertyMeta<int> PUZZLE_MONEY = new("puzzle_money");
    /// <summary>The level buff that brings this difficulty's rules.</summary>
    public static readonly PropertyMeta<NamespaceID> BUFF_ID = new("buff_id");
    /// <summary>The same for the puzzle mode.</summary>
    public static readonly PropertyMeta<NamespaceID> I_ZOMBIE_BUFF_ID = new("i_zombie_buff_id");
    /// <summary>The border of a stage's map button once the stage was cleared with this difficulty, in three layers.</summary>
    public static readonly PropertyMeta<SpriteReference> MAP_BUTTON_BORDER_BACK = new("map_button_border_back");
    public static readonly PropertyMeta<SpriteReference> MAP_BUTTON_BORDER_BOTTOM = new("map_button_border_bottom");
    public static readonly PropertyMeta<SpriteReference> MAP_BUTTON_BORDER_OVERLAY = new("map_button_border_overlay");
    public static readonly PropertyMeta<SpriteReference> ARCADE_ICON = new("arcade_icon");

    public static string? GetName(this DifficultyDefinition definition) => definition.GetProperty(NAME);
    public static int GetValue(this DifficultyDefinition definition) => definition.GetProperty(VALUE);
    public static int GetClearMoney(this DifficultyDefinition definition) => definition.GetProperty(CLEAR_MONEY);
    public static int GetCartConvertMoney(this DifficultyDefinition definition) => definition.GetProperty(CART_CONVERT_MONEY);
    public static int GetRerunClearMoney(this DifficultyDefinition definition) => definition.GetProperty(RERUN_CLEAR_MONEY);
    public static int GetPuzzleMoney(this DifficultyDefinition definition) => definition.GetProperty(PUZZLE_MONEY);
    public static NamespaceID? GetBuffID(this DifficultyDefinition definition) => definition.GetProperty(BUFF_ID);
    public static NamespaceID? GetIZombieBuffID(this DifficultyDefinition definition) => definition.GetProperty(I_ZOMBIE_BUFF_ID);
    public static SpriteReference? GetMapButtonBorderBack(this DifficultyDefinition definition) => definition.GetProperty(MAP_BUTTON_BORDER_BACK);
    public static SpriteReference? GetMapButtonBorderBottom(this DifficultyDefinition definition) => definition.GetProperty(MAP_BUTTON_BORDER_BOTTOM);
    public static SpriteReference? GetMapButtonBorderOverlay(this DifficultyDefinition definition) => definition.GetProperty(MAP_BUTTON_BORDER_OVERLAY);
    public static SpriteReference? GetArcadeIcon(this DifficultyDefinition definition) => definition.GetProperty(ARCADE_ICON);
}
