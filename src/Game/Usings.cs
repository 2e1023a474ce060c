// Every room is in scope everywhere.
global using Orvik;
global using Vitrail.Battle;
global using Vitrail.Collection;
global using Vitrail.Configuration;
global using Vitrail.Contexts;
global using Vitrail.Economy;
global using Vitrail.Engine;
global using Vitrail.Events;
global using Vitrail.Foundation;
global using Vitrail.Lobby;
global using Vitrail.Modes;
global using Vitrail.Online;
global using Vitrail.Player;
global using Vitrail.Progress;
global using Vitrail.Shell;
// The engine calls the proportions of a widget by the same name.
global using Aspect = Orvik.Aspect;
