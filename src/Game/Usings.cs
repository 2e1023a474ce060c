// One vocabulary for the whole game: every room is in scope everywhere.
global using Vitrail.Contexts;
global using Vitrail.Engine;
global using Vitrail.Foundation;
