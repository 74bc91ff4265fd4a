/*
 * Holds the interface texts as constants. Since the text is also the key of its translation,
 * changing a single character, even punctuation, makes a new key that existing translations no
 * longer match. Texts with {0} or {1} are templates that have to be formatted before they are
 * shown; a translation may move the placeholders but has to keep their numbers.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>Texts of the framework. They stand in the source language and are the identifiers of their translations.</summary>
public static partial class LogicStrings
{
    public const string YES = "是";
    public const string NO = "否";
    public const string ON = "开";
    public const string OFF = "关";
    public const string BACK = "返回";
    public const string RESTART = "重新开始";
    public const string BACK_TO_MAP = "返回地图";
    public const string BACK_TO_MAINMENU = "返回主菜单";
    public const string ERROR = "错误";
    public const string WARNING = "警告";
    public const string HINT = "提示";
    public const string QUIT = "退出";
    public const string CONTINUE = "继续";
    public const string CONFIRM = "确认";
    /// <summary>
    /// Several constants share this text, so only the context can separate their translations, for
    /// example CONTEXT_ENTITY_NAME from CONTEXT_ENTITY_TOOLTIP. The question marks are full-width
    /// characters; ASCII ones would be a different key.
    /// </summary>
    public const string UNKNOWN_ENTITY_NAME = "？？？";
    public const string UNKNOWN_ENTITY_COUNTER_NAME = "？？？";
    public const string UNKNOWN_ENTITY_TOOLTIP = "？？？";
    public const string UNKNOWN_ARTIFACT_NAME = "？？？";
    public const string UNKNOWN_ARTIFACT_TOOLTIP = "？？？";
    public const string UNKNOWN_OPTION_NAME = "？？？";
    public const string DEATH_MESSAGE_UNKNOWN = "你死了！";
    /// <summary>
    /// Contains no words, just the arrangement: the first argument, a line break, then the second.
    /// </summary>
    public const string DEATH_MESSAGE_ENDLESS_TEMPLATE = "{0}\n{1}";
    /// <summary>
    /// The argument is the number of rounds survived: 5 gives 你存活了5轮！
    /// </summary>
    public const string DEATH_MESSAGE_ENDLESS = "你存活了{0}轮！";
    public const string DIFFICULTY_UNKNOWN = "未知难度";
    public const string NOT_ENCOUNTERED_YET = "（还没有遇到）";
    public const string ALMANAC_UNKNOWN = "？？？";
    public const string ARCHIVE_BRANCH = "剧情分支";
    public const string ARCHIVE_TALK_END = "对话结束";
    public const string ARCHIVE_REPLAY = "是否重新播放？";
    public const string LEVEL_NAME_UNKNOWN = "未知关卡";
    /// <summary>
    /// The name comes first and the day second, so 3 as the second argument ends the text in 第3天.
    /// The next template takes its arguments in the same order but counts rounds (轮) instead of
    /// days.
    /// </summary>
    public const string LEVEL_NAME_DAY_TEMPLATE = "{0} - 第{1}天";
    public const string LEVEL_NAME_ENDLESS_FLAGS_TEMPLATE = "{0} - 第{1}轮";
    public const string MUSIC_NAME_NONE = "无";
    public const string TOOLTIP_DIG_CONTRAPTION = "挖掉器械";
    public const string TOOLTIP_TRIGGER_CONTRAPTION = "触发器械";
    public const string INNATE = "固有";
    public const string NOT_RECOMMONEDED_IN_LEVEL = "不推荐在这关使用";
    public const string TOOLTIP_CANNOT_IMITATE_THIS_CONTRAPTION = "无法模仿此器械";
    public const string ERROR_MESSAGE_NAME_EMPTY = "用户名不能为空";
    public const string ERROR_MESSAGE_NAME_DUPLICATE = "已经存在该用户名";
    public const string ERROR_MESSAGE_CANNOT_USE_THIS_NAME = "无法重命名为该用户名";
    public const string ERROR_MESSAGE_CANNOT_CANCEL_NAME_INPUT = "第一次游戏必须输入用户名";
    /// <summary>
    /// The user's name goes into the question on the first line; the second line warns that all
    /// data of that user will be deleted.
    /// </summary>
    public const string WARNING_DELETE_USER = "确认删除用户{0}吗？\n该用户所有的数据都将被删除！";
    public const string ERROR_MESSAGE_CANNOT_RENAME_THIS_USER = "你无法重命名该用户";
    public const string ADVICE_CLICK_TO_CONTINUE = "点击以继续";

    public const string COMMAND_INCORRECT_FORMAT = "命令格式错误";
    public const string COMMAND_MUST_IN_LEVEL = "该命令只能在关卡中被调用";
    /// <summary>
    /// Here the argument is the parameter at fault.
    /// </summary>
    public const string COMMAND_INCORRECT_PARAMETER = "参数{0}格式错误";
    public const string COMMAND_INCORRECT_PARAMETER_COUNT = "参数数量错误";
    public const string COMMAND_MISSING_PARAMETER = "参数{0}丢失";
    /// <summary>
    /// Here and in the next text the argument is the valid values, not the faulty parameter.
    /// Formatting would accept either, so a mix-up shows only in the message.
    /// </summary>
    public const string COMMAND_INCORRECT_SUBNAME = "参数错误，有效值为{0}";
    public const string COMMAND_MISSING_SUBNAME = "参数丢失，有效值为{0}";
    public const string COMMAND_NOT_FOUND = "未找到命令{0}！";
    public const string PARAMETER_TYPE_BOOLEAN = "真值";
    public const string PARAMETER_TYPE_INT = "整数";
    public const string PARAMETER_TYPE_FLOAT = "实数";
    public const string PARAMETER_TYPE_ID = "ID";
    public const string PARAMETER_TYPE_COMMAND = "命令";
    public const string PARAMETER_TYPE_UNKNOWN = "未知";
    /// <summary>
    /// Puts a fixed tag before the blueprint's name, which is the only argument.
    /// </summary>
    public const string COMMAND_BLOCK_BLUEPRINT_NAME_TEMPLATE = "[命令方块]{0}";
}
