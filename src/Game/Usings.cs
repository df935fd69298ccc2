// What any subsystem may call. Creator, Gifts, Locations, Navigation and Qa stand above these and are left out on purpose:
// whoever calls one says so with a using line of its own.
global using Quarn.Engine;
global using Quarn.Attachment;
global using Quarn.Behaviours;
global using Quarn.Characters;
global using Quarn.Core;
global using Quarn.Objects;
global using Quarn.Online;
global using Quarn.Places;
global using Quarn.Presentation;
global using Quarn.Substances;
global using Quarn.Ui;
global using Quarn.VectorArt;
