namespace Art.Tests;

public sealed class AtlasTests
{
    [Fact]
    public void Hero_atlases_share_one_name_space()
    {
        string[] merged = ["RoleIcon/Atlas", "RoleSynthesis/Atlas", "RoleType/Atlas"];
        var names = Atlases.All
            .Where(atlas => merged.Any(atlas.Name.EndsWith))
            .SelectMany(atlas => atlas.Sprites)
            .Select(sprite => sprite.Name)
            .ToArray();
        Assert.NotEmpty(names);
        Assert.Equal(names.Distinct(), names);
    }
}
