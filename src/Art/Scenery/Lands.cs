namespace Art;

/// <summary>The lands that battles lead through.</summary>
public static class Lands
{
    public static readonly Land Meadow = new(
        Tone.Hex("#7FBF8E"), Tone.Hex("#5FB070"), Tone.Hex("#8ED15A"), Tone.Hex("#F2D08A"), Tone.Hex("#49B058"),
        Tone.Hex("#22484A"))
    {
        FarRidge = Hills.Far,
        NearRidge = Hills.Near,
        Props = MeadowProps.Draw,
        Verge = Verges.Grass,
        Front = Fronts.Bushes,
        Movers = [Windmill.Sails, MeadowProps.Butterfly],
    };

    public static readonly Land Canyon = new(
        Tone.Hex("#E39A74"), Tone.Hex("#CF7450"), Tone.Hex("#EBA25E"), Tone.Hex("#FFDDA6"), Tone.Hex("#5FA878"),
        Tone.Hex("#4A2338"))
    {
        FarRidge = Mesas.Far,
        NearRidge = Mesas.Near,
        Props = CanyonProps.Draw,
        Verge = Verges.Sand,
        Front = Fronts.Rocks,
        Movers = [CanyonProps.Tumbleweed],
    };

    public static readonly Land Frost = new(
        Tone.Hex("#6E88C8"), Tone.Hex("#6C8AC8"), Tone.Hex("#DCEEFF"), Tone.Hex("#EAF1FB"), Tone.Hex("#4FA08E"),
        Tone.Hex("#24305E"))
    {
        FarRidge = Peaks.Far,
        NearRidge = Peaks.Near,
        Props = FrostProps.Draw,
        Verge = Verges.Snow,
        Front = Fronts.Drifts,
        Night = Aurora.Draw,
    };

    public static readonly Land Neon = new(
        Tone.Hex("#A49AD8"), Tone.Hex("#8478C0"), Tone.Hex("#A69ACB"), Tone.Hex("#E4DBF2"), Tone.Hex("#5A548E"),
        Tone.Hex("#241646"))
    {
        FarRidge = City.Far,
        NearRidge = City.Near,
        Props = YardProps.Draw,
        Verge = Verges.Kerb,
        Front = Fronts.Scrap,
        Roughness = 0,
        Movers = [FerrisWheel.Wheel, FerrisWheel.Lamps],
    };
}
