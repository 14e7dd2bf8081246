namespace Quenvell.Data;

/// <summary>The communities that a button can link to.</summary>
public enum SocialMediaLinksType
{
    None = 0,
    Discord = 1,
    Reddit = 2,
    Linkedin = 3,
}
