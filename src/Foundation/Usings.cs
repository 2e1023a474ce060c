global using Orvik;
global using Vitrail.Contexts;
global using Vitrail.Engine;
// The engine calls the proportions of a widget by the same name.
global using Aspect = Orvik.Aspect;
