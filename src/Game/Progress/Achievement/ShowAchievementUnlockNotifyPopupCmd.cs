/*
 * Declares the signal that carries the parameter of the unlock notice.
 */
namespace Vitrail.Progress;

public sealed class ShowAchievementUnlockPopupSignal : Signal<ShowAchievementUnlockParameter>;

public sealed class ShowAchievementUnlockParameter : AbsShowPopupParameter; // NotBuilt.Yet(): its fields.
