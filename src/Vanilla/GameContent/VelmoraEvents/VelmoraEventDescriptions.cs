/*
 * Holds the Chinese description texts that the event classes pass to their base constructor, next
 * to the display name of the same member name. The texts are plain constants: numbers in them are
 * typed by hand and do not follow the code.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

/// <summary>What is written under the name of what the random contraption did.</summary>
internal static class VelmoraEventDescriptions
{
    public const string CONTEXT_EVENT_DESCRIPTION = "velmora.event_description";

    /// <summary>
    /// Trails off on purpose after the mummies, without telling of the buff the event also adds.
    /// </summary>
    public const string ancientEgypt = "每行召唤一个木乃伊，然后……";
    public const string anvilShower = "每个敌怪头顶生成一个铁砧";
    /// <summary>
    /// The 3 repeats COUNT in BindingChainsEvent; change both together.
    /// </summary>
    public const string bindingChains = "暂时锁定随机3个蓝图";
    public const string chinaTown = "用随机瓷器填满战场";
    public const string heavyContraption = "变为狙击发射器";
    public const string hellMetal = "所有怪物装备铁盔";
    public const string independenceDay = "生成10个红色不死飞行物";
    public const string obsidianPrison = "用黑曜石困住所有敌怪";
    public const string aceOfClubs = "将所有怪物和掉落物变为TNT蓝图";
    public const string aceOfDiamonds = "将所有怪物和掉落物变为绿宝石";
    public const string aceOfHearts = "将所有怪物和掉落物变为红石";
    public const string aceOfSpades = "将所有怪物和掉落物变为星之碎片";
    public const string raceCars = "每行生成一个启动的小推车";
    public const string redstoneReady = "生成20个红石";
    /// <summary>
    /// SuperRechargeEvent sets no time itself, so the 30 seconds must match its buff.
    /// </summary>
    public const string superRecharge = "30秒内蓝图充能速度翻倍";
    public const string strength = "所有敌怪变大";
    public const string theChariot = "向每个敌怪发射一枚导弹";
    public const string theEmperor = "所有器械获得圣盾";
    /// <summary>
    /// Three minutes corresponds to TIME, 5400, in TheEmpressEvent.
    /// </summary>
    public const string theEmpress = "生成一个全天工作的矿场，持续3分钟";
    public const string theFool = "所有敌怪回到起始点";
    public const string theHangedMan = "生成6个反则卫星";
    public const string theHermit = "用地雷TNT填满战场";
    public const string theHierophant = "每行召唤一个友方的催眠者";
    public const string theLovers = "随机将一对器械和怪物变为中立阵营";
    public const string theStar = "召唤10枚陨石";
    public const string theTower = "在随机位置掉落16个TNT";
    public const string wheelOfFortune = "生成3张随机器械的蓝图";
    public const string worldwideCelebration = "30秒内所有单位的移速、攻击速度和生产速度翻倍";
    public const string wrathOfTheSmall = "在随机一行的最左侧生成一个大雪球";
}
