using Tessary.Art.Interface;

// Draws the interface's frames, plates, buttons and signs into one sheet, and the banners of fellowships into another. From the top of the repository:
// dotnet run --project art/interface
var sheet = new Sheet();
Frames.Draw(sheet);
Controls.Draw(sheet);
Signs.Draw(sheet);
sheet.Save(args is [var folder, ..] ? folder : "content/sprites/ui/skin");

var banners = new Sheet();
Banners.Draw(banners);
banners.Save(args is [_, var bannerFolder] ? bannerFolder : "content/sprites/ui/banners");
