// The subsystems call each other both ways, so each sees all others. A new subsystem adds its line here.
global using Quarn.Engine;
global using Quarn.Attachment;
global using Quarn.Behaviours;
global using Quarn.Characters;
global using Quarn.Core;
global using Quarn.Creator;
global using Quarn.Locations;
global using Quarn.Gifts;
global using Quarn.Navigation;
global using Quarn.Objects;
global using Quarn.Online;
global using Quarn.Presentation;
global using Quarn.Qa;
global using Quarn.Places;
global using Quarn.Substances;
global using Quarn.Ui;
global using Quarn.VectorArt;
