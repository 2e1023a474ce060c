namespace Vitrail.Engine;

/// <summary>A component that keeps its widgets over something in the world, so that they may cross the edge of the screen.</summary>
public interface IFollowsWorld;
