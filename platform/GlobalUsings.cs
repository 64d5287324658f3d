global using System.Numerics;
global using Tessary.Platform.Assets;
global using Tessary.Platform.Diagnostics;
global using Tessary.Platform.Drawing;
global using Tessary.Platform.Geometry;
global using Tessary.Platform.Routines;
global using Tessary.Platform.Scenes;
global using Tessary.Platform.Templates;
