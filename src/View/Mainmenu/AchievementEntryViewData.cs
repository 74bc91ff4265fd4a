using Lumo.Platform.Graphics;

namespace Lumo.View.Mainmenu;

public readonly record struct AchievementEntryViewData(Sprite? icon, string name, bool earned, string description);
