// One vocabulary for the whole game: every room is in scope everywhere.
global using Vitrail.Engine;
global using Vitrail.Foundation;
global using Vitrail.Shell;
