namespace Quenvell.Data;

public enum SocialMediaLinksType
{
    None = 0,
    Discord = 1,
    Reddit = 2,
    Linkedin = 3,
}
