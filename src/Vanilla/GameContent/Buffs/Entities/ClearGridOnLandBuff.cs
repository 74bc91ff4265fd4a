/*
 * Gives the landing behaviour of LandingBuff its own registered name.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

[AutoBuffDefinition("clear_grid_on_land")]
public class ClearGridOnLandBuff(string nsp, string name) : LandingBuff(nsp, name);
