namespace Lumo.Vanilla.Blueprints;

/// <summary>Ready at every moment.</summary>
[AutoRechargeDefinition(VanillaRechargeNames.none)]
public class NoneRecharge(string nsp, string name) : VanillaRecharge(nsp, name, "无", 0, 0, 0);

[AutoRechargeDefinition(VanillaRechargeNames.shortTime)]
public class ShortRecharge(string nsp, string name) : VanillaRecharge(nsp, name, "短", 0, 225, 1);

[AutoRechargeDefinition(VanillaRechargeNames.longTime)]
public class LongRecharge(string nsp, string name) : VanillaRecharge(nsp, name, "长", 600, 900, 3);

[AutoRechargeDefinition(VanillaRechargeNames.veryLongTime)]
public class VeryLongRecharge(string nsp, string name) : VanillaRecharge(nsp, name, "很长", 1050, 1500, 6);
