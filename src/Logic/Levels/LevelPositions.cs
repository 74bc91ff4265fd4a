/*
 * Fixes the measures of the level and derives most borders from LEFT_BORDER and SCREEN_WIDTH, so a
 * change to either moves them along. The methods choose between paired borders or place interface
 * things. Those that place things start from GetLeftUIBorderX, which depends on the layout, while
 * the borders for play are the same in both layouts.
 */
namespace Lumo.Logic.Levels;

/// <summary>Where things are on the lawn and around it, in world units.</summary>
public static class LevelPositions
{
    public const float ENERGY_SLOT_WIDTH = 48;
    public const float MONEY_PANEL_X_TO_LEFT = 16;
    public const float MONEY_PANEL_Y_TO_BOTTOM = 32;
    public const float STARSHARD_X_TO_LEFT = 309;
    public const float STARSHARD_Y_TO_BOTTOM = 32;

    /// <summary>
    /// The preview area lies wholly to the right of RIGHT_BORDER, which is 1020.
    /// </summary>
    public const float MIN_PREVIEW_X = 1080;
    public const float MAX_PREVIEW_X = 1300;
    public const float MIN_PREVIEW_Y = 50;
    public const float MAX_PREVIEW_Y = 450;

    public const float GRID_SIZE = 80;
    public const float LAWN_HEIGHT = 600;
    public const float LEVEL_WIDTH = 1400;
    public const float LEVEL_LEFTMOST = 0;
    public const float LEVEL_RIGHTMOST = LEVEL_WIDTH;
    public const float CART_START_X = 150;
    public const float CART_TARGET_X = 220;

    public const float SCREEN_WIDTH = 800;
    public const float SCREEN_HEIGHT = 600;
    public const float LEFT_BORDER = 220;
    /// <summary>
    /// 220 + 800 = 1020.
    /// </summary>
    public const float RIGHT_BORDER = LEFT_BORDER + SCREEN_WIDTH;
    /// <summary>
    /// (220 + 1020) / 2 = 620.
    /// </summary>
    public const float LAWN_CENTER_X = (LEFT_BORDER + RIGHT_BORDER) / 2;

    /// <summary>
    /// Pickups keep 50 units inside the borders: from 270 to 970.
    /// </summary>
    public const float PICKUP_LEFT_BORDER = LEFT_BORDER + 50;
    public const float PICKUP_RIGHT_BORDER = RIGHT_BORDER - 50;
    public const float PICKUP_TOP_BORDER = 460;
    public const float PICKUP_BOTTOM_BORDER = 0;
    public const float ATTACK_LEFT_BORDER = LEFT_BORDER;
    public const float ATTACK_RIGHT_BORDER = RIGHT_BORDER;
    /// <summary>
    /// Enemies reach beyond the borders, and further on the left: from 160 to 1050.
    /// </summary>
    public const float ENEMY_LEFT_BORDER = LEFT_BORDER - 60;
    public const float ENEMY_RIGHT_BORDER = RIGHT_BORDER + 30;
    /// <summary>
    /// Projectiles get 40 units more on either side: from 180 to 1060.
    /// </summary>
    public const float PROJECTILE_LEFT_BORDER = LEFT_BORDER - 40;
    public const float PROJECTILE_RIGHT_BORDER = RIGHT_BORDER + 40;
    public const float PROJECTILE_UP_BORDER = 540;
    public const float PROJECTILE_DOWN_BORDER = -40;
    /// <summary>
    /// A pair of its own, far wider than UP and DOWN above; do not mix the two pairs.
    /// </summary>
    public const float PROJECTILE_TOP_BORDER = 1000;
    public const float PROJECTILE_BOTTOM_BORDER = -1000;

    private const float MOBILE_LEFT_UI_BORDER = 160;

    /// <summary>
    /// The mobile layout moves the interface 60 units to the left, from 220 to 160, and everything
    /// placed from here goes with it.
    /// </summary>
    public static float GetLeftUIBorderX(this LevelEngine level) => Global.Game.UseMobileLayout() ? MOBILE_LEFT_UI_BORDER : LEFT_BORDER;
    public static float GetBorderX(bool right) => right ? RIGHT_BORDER : LEFT_BORDER;
    /// <summary>
    /// Gives (236, 32), or (176, 32) in the mobile layout.
    /// </summary>
    public static Vector2 GetMoneyPanelEntityPosition(this LevelEngine level) =>
        new(level.GetLeftUIBorderX() + MONEY_PANEL_X_TO_LEFT, MONEY_PANEL_Y_TO_BOTTOM);
    /// <summary>
    /// Gives (529, 32), or (469, 32) in the mobile layout.
    /// </summary>
    public static Vector2 GetStarshardEntityPosition(this LevelEngine level) =>
        new(level.GetLeftUIBorderX() + STARSHARD_X_TO_LEFT, STARSHARD_Y_TO_BOTTOM);
    /// <summary>
    /// Half a slot in from the left and from the top gives the slot's centre: (244, 576), or (184,
    /// 576) in the mobile layout.
    /// </summary>
    public static Vector2 GetEnergySlotEntityPosition(this LevelEngine level) =>
        new(level.GetLeftUIBorderX() + ENERGY_SLOT_WIDTH / 2, SCREEN_HEIGHT - ENERGY_SLOT_WIDTH / 2);
    public static float GetScreenHeight() => SCREEN_HEIGHT;
    /// <summary>
    /// Follows the interface border, so x is 620, or 560 in the mobile layout, where it differs
    /// from LAWN_CENTER_X.
    /// </summary>
    public static Vector2 GetScreenCenterPosition(this LevelEngine level) =>
        new(level.GetLeftUIBorderX() + SCREEN_WIDTH / 2, SCREEN_HEIGHT / 2);
    /// <summary>Where the enemies of a level show themselves before it begins.</summary>
    public static Rect GetEnemySpawnRect() => Rect.FromMinMax(MIN_PREVIEW_X, MIN_PREVIEW_Y, MAX_PREVIEW_X, MAX_PREVIEW_Y);
    public static float GetAttackBorderX(bool right) => right ? ATTACK_RIGHT_BORDER : ATTACK_LEFT_BORDER;
    public static float GetPickupBorderX(bool right) => right ? PICKUP_RIGHT_BORDER : PICKUP_LEFT_BORDER;
    public static float GetPickupBorderZ(bool top) => top ? PICKUP_TOP_BORDER : PICKUP_BOTTOM_BORDER;
    public static float GetEnemyRightBorderX() => ENEMY_RIGHT_BORDER;
}
