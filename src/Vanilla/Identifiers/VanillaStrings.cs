namespace Lumo.Vanilla.Identifiers;

/// <summary>Texts that the base content shows by itself, in the language they are written in.</summary>
public static class VanillaStrings
{
    public const string CONTEXT_ADVICE_TUTORIAL = "advice.tutorial.{0}";
    public const string CONTEXT_ADVICE_STARSHARD_TUTORIAL = "advice.starshard_tutorial.{0}";
    public const string CONTEXT_ADVICE_TRIGGER_TUTORIAL = "advice.trigger_tutorial.{0}";

    public const string ADVICE_CLICK_TO_EXTINGUISH = "点击火焰来灭火！";
    public const string ADVICE_NO_CARD_DRAWN = "没有抽到牌！受到{0}点疲劳伤害！";
    public const string ADVICE_NO_CARD_DRAWN_CONVEYOR = "没有抽到牌！但那又怎样呢？";
    public const string ADVICE_CLICK_TO_STOP_WALLS = "点击屏幕阻止碾压墙！";
    public const string ADVICE_HOW_MANY_ROUNDS = "你能存活多少轮？";
    public const string ADVICE_MORE_ENEMIES_APPROACHING = "更多的怪物要来了！";
    public const string ADVICE_FOUND_NEW_ARTIFACT = "你找到了新制品！";
    public const string ADVICE_HEAVY_WEAPON_TOUCH = "触摸屏幕来移动并射击！";
    public const string ADVICE_HEAVY_WEAPON_MOUSE = "移动鼠标来移动，按住左键来射击！";
    public const string ADVICE_WHACK_A_GHOST = "闪电会照出幽灵，趁机用剑劈它们！";
    public const string ADVICE_BREAKOUT = "移动弹板接住珍珠，点一下把它打向怪物！矿工的红石能换更多珍珠。";
    public const string ADVICE_SLOPES = "站在高坡上的器械，箭会飞过近处怪物的头顶！";
    public const string ADVICE_LOW_ENEMIES = "洞穴蜘蛛个子矮，箭会从头顶飞过！重力板能把箭拉下来。";
    public const string ADVICE_PALACE_LOCKS = "每来一大波怪物，宫殿就锁住三分之一的蓝图，半分钟后打开！";
    public const string ADVICE_PUZZLE_GOAL = "从红线右边放出怪物，让每条路尽头的眼睛都看到一个！";
    public const string ADVICE_PUZZLE_DIG = "能量用完了？用镐子挖掉熔炉，就能拿回里面的能量！";
    public const string ADVICE_PUZZLE_STREAK = "干得好！目前连胜：{0}！";
    public const string ADVICE_PUZZLE_ROUNDS_LEFT = "干得好！还剩{0}轮！";

    public const string DEATH_MESSAGE_SNIPENSER_LOST = "你失去了狙击发射器！";
    public const string DEATH_MESSAGE_NO_ENERGY_LEFT = "你失去了所有能量！";
    public const string DEATH_MESSAGE_LESSON_LOST = "发射器只打自己那一行。僵尸走哪一行，就放在哪一行。";
    public const string DEATH_MESSAGE_OBSIDIAN_LESSON_LOST = "把黑曜石放在发射器前面，发射器就能安心射击。";
    public const string DEATH_MESSAGE_MINE_LESSON_LOST = "地雷TNT要填装一会儿。早点放在僵尸那一行。";
    public const string DEATH_MESSAGE_STARSHARD_LESSON_LOST = "把星之碎片给发射器，再硬的头盔也挡不住它。";
}
