// Draws the letters, signs and coloured icons of the interface into content/UI/Interface/Atlas.bin.
// The build runs this when a shape has changed. "icon FILE" draws the program's icon instead.
using Corvamere.Tools;

if (args is ["icon", var icon])
{
    Icon.Save(icon, Orbs.All["quark"]);
    return;
}

var sheet = new Sheet(2048, 2048);
foreach (var isBold in new[] { false, true }) Letters.Draw(sheet, isBold);
foreach (var (name, shape) in Signs.All) sheet.AddSign(name, Letters.DrawSign(shape));
foreach (var (name, paint) in Orbs.All) sheet.AddPicture(name, Picture.Draw(paint));
var file = args.Length > 0 ? args[0] : "content/UI/Interface/Atlas.bin";
sheet.Save(file);
Console.WriteLine($"{file}: {sheet.Summary}, {new FileInfo(file).Length / 1024} kB");
