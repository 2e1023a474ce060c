namespace Vitrail.Battle;

/// <summary>The base of the heroes' finishing moves on a defeated boss.</summary>
public class FinishMoveSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public class Info
    {
        /// <summary>How close the hero must come before the move is offered.</summary>
        public float distance;

        /// <summary>The frame at which the battle interface is hidden.</summary>
        public int hideUIAt;
    }
}
