/*
 * Builds the sandbox screen as one tree: a full-screen root that carries the logic, a row with the
 * hit counter and the restart button at the top right, and a row of controls at the bottom.
 * SandboxControls sits on the bottom row and finds its buttons there by name, so the names here
 * must match its Child fields.
 */
namespace Vitrail.Battle;

[Template(Path)]
internal sealed class SandboxTemplate : ITemplate
{
    public const string Path = "UIPrefabs/Battle/Sandbox";

    /// <summary>
    /// The skill buttons are numbered from 1, so index 0 becomes Skill1ButtonHitbox. Their row must
    /// stay named "skills", as the list in SandboxControls is.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Group(Logic.SceneName)
            .FillScreen()
            .With(new Panel { AcceptsFocus = false })
            .With(new Logic())
            .With(
                Kit.Row(Kit.BigNumber("hitCount").With(new HitCount()), Kit.IconButton("Restart", "refresh").Control(GameControls.Switch))
                    .Dock(Pivot.TopRight, 22, 16),
                Kit.Row(
                        "controls",
                        Control("LeftDpadHitbox", "arrow-left", GameControls.Left),
                        Control("RightDpadHitbox", "arrow-right", GameControls.Right),
                        Kit.Row(
                            "skills",
                            new[] { GameControls.Skill1, GameControls.Skill2, GameControls.Skill3 }.Select(
                                (control, index) => Control($"Skill{index + 1}ButtonHitbox", "star", control)
                            )
                        ),
                        Control("DashButtonHitbox", "boots", GameControls.Dash),
                        Control("JumpButtonHitbox", "arrow-up", GameControls.Jump),
                        Control("ComboAttackButtonHitbox", "sword", GameControls.Attack)
                    )
                    .Dock(Pivot.Bottom, 0, 20)
                    .With(new SandboxControls())
            );

    private static SceneObject Control(string name, string icon, string control) => Kit.IconButton(name, icon, size: 60).Control(control);
}
