global using Storylamp.Game.Core;
