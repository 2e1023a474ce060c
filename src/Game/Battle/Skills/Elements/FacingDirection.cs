/*
 * Turns the caster by the action's direction on construction and again from Update each time the
 * interval has passed. The alias is needed because FacingDirection means this class inside the
 * namespace.
 */
using Side = Vitrail.Battle.FacingDirectionAction.FacingDirection;

namespace Vitrail.Battle.Skills;

/// <summary>Sets the caster's facing at once and then at each interval.</summary>
public sealed class FacingDirection : Loopable
{
    private readonly FacingDirectionAction action;
    private readonly Character caster;
    private readonly Environment environment;
    private double elapsed;
    private bool isInterrupted;

    public FacingDirection(FacingDirectionAction action, Character caster, Environment environment)
    {
        this.action = action;
        this.caster = caster;
        this.environment = environment;
        Face();
    }

    public bool IsFinished => isInterrupted || elapsed >= action.duration;

    public void Update(float dt)
    {
        elapsed += dt;
        // With an interval of zero the facing is set on every update.
        if (elapsed < action.interval)
            return;
        elapsed = 0;
        Face();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => isInterrupted = true;

    private void Face()
    {
        switch (action.ShowDirection())
        {
            case Side.Left:
                caster.SetFacingDirectionToLeft();
                break;
            case Side.Right:
                caster.SetFacingDirectionToRight();
                break;
            case Side.Opposite:
                // Relative to the current facing, so each interval turns the caster round again.
                Face(caster.FacingDirection == Direction.Left);
                break;
            // Without an enemy no case matches and the facing stays; an enemy at the same X counts
            // as being on the right.
            case Side.Enemy when environment.FindEnemy(caster) is { } enemy:
                Face(enemy.Position.X >= caster.Position.X);
                break;
        }
    }

    private void Face(bool toRight)
    {
        if (toRight)
            caster.SetFacingDirectionToRight();
        else
            caster.SetFacingDirectionToLeft();
    }
}
