/*
 * Holds the Chinese titles that the event classes pass to their base constructor, each under the
 * same member name as its description. A new event needs an entry in both classes.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

/// <summary>What is written over the random contraption when it did something.</summary>
internal static class VelmoraEventDisplayNames
{
    /// <summary>
    /// A dotted key, not a title; its counterpart for descriptions is CONTEXT_EVENT_DESCRIPTION.
    /// </summary>
    public const string CONTEXT_EVENT_NAME = "velmora.event_name";

    public const string ancientEgypt = "神秘埃及";
    public const string anvilShower = "铁砧雨";
    public const string bindingChains = "魂缚锁链";
    public const string chinaTown = "陶瓷镇";
    public const string heavyContraption = "重装器械";
    public const string hellMetal = "地狱金属";
    public const string independenceDay = "独立日";
    public const string obsidianPrison = "黑曜石囚牢";
    /// <summary>
    /// The aces are written as suit followed by A.
    /// </summary>
    public const string aceOfClubs = "梅花A";
    public const string aceOfDiamonds = "方片A";
    public const string aceOfHearts = "红桃A";
    public const string aceOfSpades = "黑桃A";
    public const string raceCars = "赛车";
    public const string redstoneReady = "红石俱备";
    public const string superRecharge = "超级充能";
    /// <summary>
    /// Tarot cards carry a numeral, a hyphen and the card's name, all inside the text, so a
    /// translation has to keep the numeral itself.
    /// </summary>
    public const string strength = "VIII-力量";
    public const string theChariot = "XII-战车";
    public const string theEmperor = "IV-皇帝";
    public const string theEmpress = "III-女皇";
    public const string theFool = "0-愚者";
    public const string theHangedMan = "XII-倒吊人";
    public const string theHermit = "IX-隐者";
    public const string theHierophant = "V-教皇";
    public const string theLovers = "VI-恋人";
    public const string theStar = "XVII-星星";
    public const string theTower = "XVI-塔";
    public const string wheelOfFortune = "X-命运之轮";
    public const string worldwideCelebration = "普天同庆";
    public const string wrathOfTheSmall = "小型之怒";
}
